/** The members of a value: `whole` is taken as it stands, `[x]` is a list of values like x. */
export type Shape = "whole" | Shape[] | { [name: string]: Shape };

const whole = "whole";
const nothing: Shape = {};

/** Plain ones by their names, then those that have members of their own. */
const members = (names: string, deeper: Record<string, Shape> = {}): Shape => ({
  ...Object.fromEntries(names.split(" ").map((name) => [name, whole])),
  ...deeper,
});

const child = members(
  "id name birthDate gender profileCompleted laterInvullen parentId motherId fatherId externalFatherName motherName publicId relationship",
);
const environment = members(
  "childId education educationDetails familyLife neighborhood friends islamicEducation mediaUse socialMedia dailyStructure goodThinking goodFeeling goodSpeaking goodDoing badThinking badFeeling badSpeaking badDoing affinities hobbies goodHabits badHabits relationWithFather relationWithMother relationWithSiblings bondWithAllaah prayerStatus quranConnection physicalHealth mentalHealth sleepQuality completed",
);
const parentProfile = members(
  "firstName lastName address streetHouseNumber postalCodeCity country city street houseNumber postalCode phoneNumber gender maritalStatus birthDate prayer fajr prayerKhushoo hijab hijabPartner knowledgeSource obligatoryKnowledge obligatoryKnowledgeDetails knowledgeWithScholars knowledgeMedia familyScience familyScienceWhere familyScienceDuration psychologist psychologistDetails psychologistChildren psychologistChildrenDetails schoolType schoolTypeDetails teacherContact teacherContactDetails thinkingAboutAllaah thinkingAboutPartner thinkingAboutChildren thinkingAboutParenting thinkingMindsets feelingAboutAllaah feelingAboutPartner feelingAboutChildren feelingAboutParenting feelingChallenges speakingToAllaah speakingToPartner speakingToChildren speakingWhenAngry speakingWhenCorrecting doingIbadah doingWithPartner doingWithChildren doingWhenProblem doingDailyRoutine parentAffinities parentHobbies parentStrengths parentWeaknesses partnerRelationQuality partnerParentingAgreement partnerCommunication partnerName partnerId hasChildren previousMethodology completed hasNoChildren",
);

const profileData = members("onboardingCompleted parentProfileCompleted", {
  parentProfile,
  children: [child],
  environments: [environment],
  issues: [members("id childId description treatmentPlan createdAt updatedAt resolved analyticalQA syncedFromPartner")],
  actionPlans: [
    members(
      "id content phases childId childName childAge savedAt startDate language completedSteps autoSaved progressDone progressTotal",
    ),
  ],
  reminderSettings: members("enabled frequencyDays lastReminded lastProfileUpdate"),
  locationSettings: members("gpsEnabled city country lastUpdated manualCity"),
  dailyCheckins: [members("date prayer mood")],
  dailyTipCompletions: [members("date tipId completedAt")],
});
const message = members("id role content attachments createdAt hasActionPlan");
const contentItem = members(
  "id type category ageRange titleNl titleEn titleAr contentNl contentEn contentAr source sourceEn sourceAr published",
);
const letter = members(
  "id titleNl titleEn titleAr contentNl contentEn contentAr audience interactiveElements status sentAt createdAt",
);
const category = members("nameNl nameEn nameAr");
const plan = members(
  "id familyId childId title issueDescription planContent priority category goals status startDate targetEndDate updatedAt",
);
const assignment = members("id familyId expertise assignmentNotes assignedAt", { family: members("name") });
const listing = members("id userId displayName city country distance verified functionRoles expertise bio phone", {
  user: members("id name"),
});
const daySummary = members(
  "date appUsageMinutes totalAppUsageSeconds screensVisited morningAdhkarDone eveningAdhkarDone customTasksCompleted customTasksTotal aiQuestionsAsked challengesCompleted",
);
const account = members("id childProfileId accessCode ageGroup gender");
const cycleData = members("enabled", {
  days: [members("date flow color ghusl")],
  settings: members(
    "enabled habitLength cycleLength gestationDays pregnantSince birthDate miscarriageDate contraception ghuslReminder",
  ),
});
const audience = members(
  "countries cities incompletePersonal incompleteAnalytical incompleteChildren gender notLinkedSpouse",
);
const bucket = [members("key count")];

/** What the app and its service have always told each other: for each procedure the members of a request and of its answer. */
export const EXCHANGED: Record<string, [asked: Shape, answered: Shape] | undefined> = {
  "admin.childrenByAgeGroup": [nothing, [members("group count")]],
  "admin.familiesBySize": [nothing, [members("size count")]],
  "admin.registrationAnalytics": [members("days"), [members("date count")]],
  "admin.siteAnalytics": [
    members("days"),
    members("totalVisits distinctSessions", {
      byDay: bucket,
      byWeek: bucket,
      byCountry: bucket,
      byLanguage: bucket,
      byReferrer: bucket,
      byPage: bucket,
      byCity: [members("city country count")],
    }),
  ],
  "admin.articleReadAnalytics": [
    members("days"),
    members("distinctArticlesRead", { topArticles: [members("articleId title category reads")], byCategory: bucket }),
  ],
  "admin.addBook": [members("title_ar category text"), members("chunksAdded")],
  "admin.generateArticleFromHidayat": [members("topic category"), members("titleAr contentAr")],
  "admin.generateArticle": [
    members("sourceContent structure settings publishSettings"),
    members("titleNl contentNl excerptNl source tags"),
  ],
  "admin.feedbackList": [nothing, [members("id kind source language status createdAt name email message userId")]],
  "admin.feedbackMarkRead": [members("id"), nothing],
  "admin.getEmailSettings": [
    nothing,
    members(
      "audience auto_send_on_publish auto_send_weekly subject_ar subject_nl subject_en intro_ar intro_nl intro_en closing_ar closing_nl closing_en app_url site_url subscribe_url",
    ),
  ],
  "admin.updateEmailSettings": [
    members(
      "autoSendOnPublish autoSendWeekly audience subjectAr subjectNl subjectEn introAr introNl introEn closingAr closingNl closingEn appUrl siteUrl subscribeUrl",
    ),
    nothing,
  ],
  "admin.previewDigest": [nothing, [members("id title")]],
  "admin.sendDigest": [members("mode"), members("recipientCount articleCount")],
  "admin.emailLog": [nothing, [members("id mode status sentAt recipientCount")]],
  "admin.broadcastAudience": [
    audience,
    members("count deliverable", { recipients: [members("id name incompleteChildren")] }),
  ],
  "admin.sendBroadcast": [members("category roles subject message", { audience }), members("sent")],
  "admin.listSchedules": [nothing, [members("id category daysOfWeek sendHour active")]],
  "admin.createSchedule": [members("category daysOfWeek sendHour active"), nothing],
  "admin.updateSchedule": [members("id daysOfWeek sendHour active"), nothing],
  "admin.deleteSchedule": [members("id"), nothing],
  "admin.sendLog": [nothing, [members("id category sentAt recipientCount")]],
  "admin.families": [
    nothing,
    [
      members("id name publicId inviteCode memberCount childCount childrenCount", {
        childrenList: [members("id name gender")],
      }),
    ],
  ],
  "admin.children": [
    nothing,
    [members("id name publicId gender birthDate age familyName", { family: members("name") })],
  ],
  "admin.specialists": [
    nothing,
    [
      members("id name email publicId assignedCount assignmentCount planCount", {
        assignments: [members("familyId status")],
      }),
    ],
  ],
  "admin.teachers": [nothing, [members("id name email publicId assignedCount planCount")]],
  "admin.deleteFamily": [members("familyId"), nothing],
  "admin.deleteChild": [members("childId"), nothing],
  "admin.assignFamily": [members("specialistId familyId"), nothing],
  "admin.unassignFamily": [members("specialistId familyId"), nothing],
  "admin.dashboard": [nothing, members("totalUsers totalFamilies totalChildren totalMessages totalConversations")],
  "admin.users": [
    nothing,
    [
      members(
        "id name email publicId role roles profileComplete missingProfileFields loginMethod provider createdAt lastSignedIn lastLoginAt lastActive pushToken city lat lng",
      ),
    ],
  ],
  "admin.updateUserRoles": [members("userId roles"), nothing],
  "admin.updateUserRole": [members("userId role"), nothing],
  "admin.deleteUser": [members("userId"), nothing],
  "admin.createSpecialist": [members("name email password"), members("id")],
  "aiChat.startConversation": [
    members(
      "childId childName childAge type language initialMessage parentContext consultationType parentGender images",
    ),
    members("response conversationId"),
  ],
  "aiChat.sendMessage": [
    members("conversationId message language childName childAge parentContext consultationType parentGender images"),
    members("response"),
  ],
  "aiChat.saveConversationToDb": [
    members("conversationId dbId deviceId childId childName childAge consultationType language title", {
      messages: [message],
    }),
    members("dbId"),
  ],
  "aiChat.listConversationsFromDb": [
    members("deviceId"),
    [members("dbId title childName consultationType createdAt messageCount")],
  ],
  "aiChat.getConversationFromDb": [
    members("dbId deviceId"),
    members("childId childName consultationType", { messages: [message] }),
  ],
  "aiChat.deleteConversationFromDb": [members("dbId deviceId"), nothing],
  "auth.me": [nothing, members("id openId name email loginMethod lastSignedIn")],
  "childAccount.login": [members("accessCode"), members("success", { account: members("id ageGroup gender") })],
  "childAccount.list": [nothing, [account]],
  "childAccount.create": [members("childProfileId ageGroup gender language"), nothing],
  "childAccount.getAccount": [members("childAccountId"), account],
  "childAccount.getActivityLog": [members("childAccountId limit"), [members("activityType createdAt")]],
  "childAccount.getAchievements": [members("childAccountId"), [nothing]],
  "childAccount.getChallenges": [members("childAccountId"), [members("status")]],
  "childActivity.syncDailySummary": [
    members(
      "childAccountId date appUsageMinutes dhikrCompleted tasksCompleted aiQuestionsAsked screensVisited totalScreenTime",
    ),
    nothing,
  ],
  "childAiChat.createConversation": [members("childAccountId"), members("id")],
  "childAiChat.sendMessage": [
    members("childAccountId message conversationId childAge childGender"),
    members("response"),
  ],
  "childAiChat.listConversations": [
    members("childAccountId limit"),
    [members("id title parentReviewed messageCount createdAt updatedAt")],
  ],
  "childAppUsage.bulkLog": [
    members("childAccountId date", { apps: [members("packageName appName usageSeconds category openCount")] }),
    nothing,
  ],
  "childAppUsage.getDaily": [members("childAccountId date"), [members("packageName appName usageSeconds category")]],
  "childSummary.getWeekly": [members("childAccountId startDate endDate"), [daySummary]],
  "childSummary.getDaily": [members("childAccountId date"), daySummary],
  "customTasks.list": [
    members("childAccountId"),
    [members("id title description category priority dueDate status childNote")],
  ],
  "customTasks.create": [members("childAccountId title category priority"), nothing],
  "customTasks.complete": [members("taskId"), nothing],
  "familyChat.getMessages": [members("childAccountId limit"), [members("id senderType content createdAt")]],
  "familyChat.send": [members("childAccountId senderType content"), nothing],
  "familyChat.markRead": [members("childAccountId readerType"), nothing],
  "sharedUpdates.list": [members("childId limit"), [members("id updateType content createdAt isRead")]],
  "sharedUpdates.create": [members("childId updateType content"), nothing],
  "sharedUpdates.markRead": [members("updateId"), nothing],
  "children.deleteByNameBirth": [members("name birthDate"), nothing],
  "familyActivities.reminders": [members("familyId"), [members("title reminderType scheduledAt")]],
  "familyActivities.activities": [members("familyId"), [members("id title description activityType")]],
  "familyActivities.createReminder": [members("familyId title reminderType"), nothing],
  "familyActivities.proposeActivity": [members("familyId title description activityType"), nothing],
  "familyActivities.vote": [members("activityId vote"), nothing],
  "neighborhood.join": [members("inviteCode"), members("success")],
  "neighborhood.create": [members("name description"), members("inviteCode")],
  "peerGroups.create": [members("name ageRange gender parentApproval"), members("inviteCode")],
  "content.getBySection": [
    members("appSection language contentType limit"),
    [members("id contentType title summary", { category })],
  ],
  "content.getCmsItem": [
    members("id"),
    members("id contentType mediaUrl", {
      category,
      translations: [members("language title summary body")],
      files: [members("id fileType fileUrl fileName language")],
    }),
  ],
  "content.list": [members("limit"), [contentItem]],
  "content.get": [members("id"), contentItem],
  "content.create": [contentItem, nothing],
  "content.update": [contentItem, nothing],
  "content.delete": [members("id"), nothing],
  "cycle.getMine": [nothing, cycleData],
  "cycle.getPartner": [members("partnerId"), cycleData],
  "cycle.upsertDay": [members("date flow color ghusl ifAbsent"), nothing],
  "cycle.deleteDay": [members("date"), nothing],
  "cycle.saveSettings": [
    members(
      "enabled habitLength cycleLength gestationDays pregnantSince birthDate miscarriageDate contraception ghuslReminder",
    ),
    nothing,
  ],
  "cycle.disable": [nothing, nothing],
  "dailyDeeds.getToday": [members("lang date"), members("date", { deeds: [members("id label done")] })],
  "dailyDeeds.toggle": [members("deedId done"), nothing],
  "dailyDiagnostic.getToday": [
    members("lang date"),
    members("date source", {
      questions: [members("category text", { options: [members("label tone kind")] })],
      answers: [members("category label tone")],
    }),
  ],
  "dailyDiagnostic.submitAnswers": [members("date", { answers: [members("category label tone")] }), nothing],
  "family.list": [nothing, [members("id", { membership: members("role userId") })]],
  "family.members": [
    members("familyId"),
    [members("id userId role stubAccount", { permissions: members("canEditChildren canManageGoals") })],
  ],
  "family.updatePermissions": [members("memberId canEditChildren canManageGoals"), nothing],
  "family.invitePartner": [members("email name relationship"), nothing],
  "links.getPartnerProfile": [
    members("partnerId"),
    members(
      "access name gender needsMyGender needsGender needsPartnerGender requestPending canRequest declined incomingRequestPending grantedToPartner",
      {
        parentProfile: members(
          "prayer fajr hijab knowledgeSource familyScience quranReading adhkar educationLevel workStatus healthStatus stressLevel partnerRelationQuality parentingStyle mainConcern goals",
        ),
        children: [members("id name birthDate")],
        issues: [members("id description title childName")],
        dailyTipCompletions: [members("date")],
      },
    ),
  ],
  "links.requestPartnerProfileAccess": [nothing, nothing],
  "links.grantPartnerProfileAccess": [members("partnerId"), nothing],
  "links.revokePartnerProfileAccess": [members("partnerId"), nothing],
  "links.getPartnerDailyDiagnostic": [
    members("partnerId"),
    members("access", {
      rows: [members("date", { answers: [members("category tone label")], questions: [members("category text")] })],
    }),
  ],
  "links.coWivesVisibility": [nothing, members("visible")],
  "links.setCoWivesVisible": [members("visible"), nothing],
  "links.coWivesCanChat": [nothing, members("canChat")],
  "links.setCoWivesCanChat": [members("canChat"), nothing],
  "links.coWives": [nothing, [members("id name canChat")]],
  "links.directMessages": [members("otherParentId"), [members("id senderId type content createdAt isRead")]],
  "links.sendDirectMessage": [members("recipientId content childId"), nothing],
  "links.shareWeeklyProgress": [
    members("childName weekNumber completedGoals totalGoals progressPercent summary"),
    nothing,
  ],
  "links.linkChildByPublicId": [members("childPublicId relationship"), members("childName")],
  "links.myLinkedChildren": [nothing, [members("id name birthDate publicId")]],
  "links.childParents": [
    members("childId"),
    [members("id name publicId", { link: members("confirmed relationship") })],
  ],
  "links.setMyGender": [members("gender"), nothing],
  "links.getMyId": [nothing, members("publicId")],
  "links.generateMyId": [members("birthDate"), nothing],
  "links.lookupUser": [members("publicId"), members("name role publicId")],
  "links.linkPartnerByPublicId": [members("partnerPublicId relationship"), members("partnerName")],
  "links.incomingLinkRequests": [nothing, [members("senderId senderName partnershipId")]],
  "links.confirmLink": [members("senderId"), members("partnershipBlocked")],
  "links.removeLink": [members("senderId"), nothing],
  "links.listPartners": [nothing, [members("id partnershipId name gender confirmed")]],
  "links.dissolvePartner": [members("partnershipId"), nothing],
  "links.coParents": [
    nothing,
    [members("id name relationship wasDivorced gender role", { sharedChildren: [members("id name")] })],
  ],
  "links.syncWithPartner": [
    members("partnerId"),
    members("success message", { merged: members("children environments issues actionPlans") }),
  ],
  "messages.totalUnread": [nothing, whole],
  "messages.markDirectRead": [members("senderId"), nothing],
  "mosques.nearby": [
    members("lat lon limit radius_m city"),
    [
      members(
        "name name_ar name_en street housenumber city country address lat lon distance_m phone website opening_hours",
      ),
    ],
  ],
  "newsletter.list": [nothing, [letter]],
  "newsletter.get": [members("id"), letter],
  "newsletter.create": [letter, nothing],
  "newsletter.update": [letter, nothing],
  "profile.updateLanguage": [members("language"), nothing],
  "profile.deleteAccount": [nothing, nothing],
  "profile.save": [{ profileData }, members("gender")],
  "profile.notifyTreatmentPlanUpdate": [members("childName childBirthDate issueTitle isUpdate"), nothing],
  "profile.get": [nothing, profileData],
  "specialist.heartbeat": [nothing, nothing],
  "specialist.getProfile": [
    nothing,
    members("displayName bio expertise languages country city phone isAvailable maxFamilies rating"),
  ],
  "specialist.updateProfile": [members("isAvailable"), nothing],
  "specialist.familyAnalysis": [
    nothing,
    [
      {
        family: members("name"),
        parents: [members("id name role lastActive")],
        children: [members("name birthDate gender")],
        observations: [members("childName observation content notes createdAt")],
      },
    ],
  ],
  "specialist.stats": [
    nothing,
    members("totalFamilies totalChildren activePlans completedPlans pendingAssignments unreadMessages totalNotes"),
  ],
  "specialist.families": [nothing, [assignment]],
  "specialist.pendingAssignments": [nothing, [assignment]],
  "specialist.acceptAssignment": [members("assignmentId"), nothing],
  "specialist.children": [nothing, [members("id familyId name birthDate gender")]],
  "specialist.plans": [nothing, [plan]],
  "specialist.familyPlans": [members("familyId"), [plan]],
  "specialist.createPlan": [
    members("familyId childId title issueDescription planContent priority category startDate targetEndDate", {
      goals: [members("text completed")],
    }),
    plan,
  ],
  "specialist.getPlan": [members("planId"), plan],
  "specialist.updatePlan": [members("planId status", { goals: [members("text completed")] }), nothing],
  "specialist.planNotes": [
    members("treatmentPlanId includePrivate"),
    [members("id treatmentPlanId type content visibleToParents pinned createdAt")],
  ],
  "specialist.addNote": [members("treatmentPlanId type content visibleToParents"), nothing],
  "specialist.getMessages": [
    members("specialistId"),
    [members("id senderId content createdAt otherUserId otherUserName lastMessage unreadCount senderName")],
  ],
  "specialist.sendMessage": [members("specialistId content"), nothing],
  "specialist.findNearest": [
    members("lat lon city country"),
    members("matchType", { specialists: [listing], fallbackPhones: [members("name city country phone")] }),
  ],
  "specialist.browse": [nothing, [listing]],
  "specialist.validateInvitationCode": [members("code"), members("valid")],
  "specialist.registerWithCode": [members("code displayName bio expertise languages country city phone"), nothing],
  "specialist.registerPushToken": [members("token"), nothing],
  "specialist.updateMyLocation": [members("lat lng city"), nothing],
  "translate.translateTexts": [members("texts targetLang context category"), members("translations")],
  "weeklyData.getYear": [members("year lang"), whole],
  "weeklyData.getWeek": [members("year week lang"), whole],
};
