/** The members of a value: `whole` is taken as it stands, `[x]` is a list of values like x. */
export type Shape = "whole" | Shape[] | { [name: string]: Shape };

/** The same as it stands below: plain members by their names in one text, and a record where some have their own. */
type Members = string | Members[] | { [names: string]: Members };

const whole = "whole";
const nothing = "";

const child =
  "id name birthDate gender profileCompleted laterInvullen parentId motherId fatherId externalFatherName motherName publicId relationship";
const environment =
  "childId education educationDetails familyLife neighborhood friends islamicEducation mediaUse socialMedia dailyStructure goodThinking goodFeeling goodSpeaking goodDoing badThinking badFeeling badSpeaking badDoing affinities hobbies goodHabits badHabits relationWithFather relationWithMother relationWithSiblings bondWithAllaah prayerStatus quranConnection physicalHealth mentalHealth sleepQuality completed";
const parentProfile =
  "firstName lastName address streetHouseNumber postalCodeCity country city street houseNumber postalCode phoneNumber gender maritalStatus birthDate prayer fajr prayerKhushoo hijab hijabPartner knowledgeSource obligatoryKnowledge obligatoryKnowledgeDetails knowledgeWithScholars knowledgeMedia familyScience familyScienceWhere familyScienceDuration psychologist psychologistDetails psychologistChildren psychologistChildrenDetails schoolType schoolTypeDetails teacherContact teacherContactDetails thinkingAboutAllaah thinkingAboutPartner thinkingAboutChildren thinkingAboutParenting thinkingMindsets feelingAboutAllaah feelingAboutPartner feelingAboutChildren feelingAboutParenting feelingChallenges speakingToAllaah speakingToPartner speakingToChildren speakingWhenAngry speakingWhenCorrecting doingIbadah doingWithPartner doingWithChildren doingWhenProblem doingDailyRoutine parentAffinities parentHobbies parentStrengths parentWeaknesses partnerRelationQuality partnerParentingAgreement partnerCommunication partnerName partnerId hasChildren previousMethodology completed hasNoChildren";
const profileData = {
  "onboardingCompleted parentProfileCompleted": whole,
  parentProfile,
  children: [child],
  environments: [environment],
  issues: ["id childId description treatmentPlan createdAt updatedAt resolved analyticalQA syncedFromPartner"],
  actionPlans: [
    "id content phases childId childName childAge savedAt startDate language completedSteps autoSaved progressDone progressTotal",
  ],
  reminderSettings: "enabled frequencyDays lastReminded lastProfileUpdate",
  locationSettings: "gpsEnabled city country lastUpdated manualCity",
  dailyCheckins: ["date prayer mood"],
  dailyTipCompletions: ["date tipId completedAt"],
};
const message = "id role content attachments createdAt hasActionPlan";
const contentItem =
  "id type category ageRange titleNl titleEn titleAr contentNl contentEn contentAr source sourceEn sourceAr published";
const letter =
  "id titleNl titleEn titleAr contentNl contentEn contentAr audience interactiveElements status sentAt createdAt";
const category = "nameNl nameEn nameAr";
const plan =
  "id familyId childId title issueDescription planContent priority category goals status startDate targetEndDate updatedAt";
const assignment = { "id familyId expertise assignmentNotes assignedAt": whole, family: "name" };
const listing = {
  "id userId displayName city country distance verified functionRoles expertise bio phone": whole,
  user: "id name",
};
const daySummary =
  "date appUsageMinutes totalAppUsageSeconds screensVisited morningAdhkarDone eveningAdhkarDone customTasksCompleted customTasksTotal aiQuestionsAsked challengesCompleted";
const account = "id childProfileId accessCode ageGroup gender";
const cycleData = {
  enabled: whole,
  days: ["date flow color ghusl"],
  settings:
    "enabled habitLength cycleLength gestationDays pregnantSince birthDate miscarriageDate contraception ghuslReminder",
};
const audience = "countries cities incompletePersonal incompleteAnalytical incompleteChildren gender notLinkedSpouse";
const bucket = ["key count"];

const MEMBERS: Record<string, [asked: Members, answered: Members]> = {
  "admin.childrenByAgeGroup": [nothing, ["group count"]],
  "admin.familiesBySize": [nothing, ["size count"]],
  "admin.registrationAnalytics": ["days", ["date count"]],
  "admin.siteAnalytics": [
    "days",
    {
      "totalVisits distinctSessions": whole,
      byDay: bucket,
      byWeek: bucket,
      byCountry: bucket,
      byLanguage: bucket,
      byReferrer: bucket,
      byPage: bucket,
      byCity: ["city country count"],
    },
  ],
  "admin.articleReadAnalytics": [
    "days",
    { distinctArticlesRead: whole, topArticles: ["articleId title category reads"], byCategory: bucket },
  ],
  "admin.addBook": ["title_ar category text", "chunksAdded"],
  "admin.generateArticleFromHidayat": ["topic category", "titleAr contentAr"],
  "admin.generateArticle": [
    "sourceContent structure settings publishSettings",
    "titleNl contentNl excerptNl source tags",
  ],
  "admin.feedbackList": [nothing, ["id kind source language status createdAt name email message userId"]],
  "admin.feedbackMarkRead": ["id", nothing],
  "admin.getEmailSettings": [
    nothing,
    "audience auto_send_on_publish auto_send_weekly subject_ar subject_nl subject_en intro_ar intro_nl intro_en closing_ar closing_nl closing_en app_url site_url subscribe_url",
  ],
  "admin.updateEmailSettings": [
    "autoSendOnPublish autoSendWeekly audience subjectAr subjectNl subjectEn introAr introNl introEn closingAr closingNl closingEn appUrl siteUrl subscribeUrl",
    nothing,
  ],
  "admin.previewDigest": [nothing, ["id title"]],
  "admin.sendDigest": ["mode", "recipientCount articleCount"],
  "admin.emailLog": [nothing, ["id mode status sentAt recipientCount"]],
  "admin.broadcastAudience": [audience, { "count deliverable": whole, recipients: ["id name incompleteChildren"] }],
  "admin.sendBroadcast": [{ "category roles subject message": whole, audience }, "sent"],
  "admin.listSchedules": [nothing, ["id category daysOfWeek sendHour active"]],
  "admin.createSchedule": ["category daysOfWeek sendHour active", nothing],
  "admin.updateSchedule": ["id daysOfWeek sendHour active", nothing],
  "admin.deleteSchedule": ["id", nothing],
  "admin.sendLog": [nothing, ["id category sentAt recipientCount"]],
  "admin.families": [
    nothing,
    [{ "id name publicId inviteCode memberCount childCount childrenCount": whole, childrenList: ["id name gender"] }],
  ],
  "admin.children": [nothing, [{ "id name publicId gender birthDate age familyName": whole, family: "name" }]],
  "admin.specialists": [
    nothing,
    [{ "id name email publicId assignedCount assignmentCount planCount": whole, assignments: ["familyId status"] }],
  ],
  "admin.teachers": [nothing, ["id name email publicId assignedCount planCount"]],
  "admin.deleteFamily": ["familyId", nothing],
  "admin.deleteChild": ["childId", nothing],
  "admin.assignFamily": ["specialistId familyId", nothing],
  "admin.unassignFamily": ["specialistId familyId", nothing],
  "admin.dashboard": [nothing, "totalUsers totalFamilies totalChildren totalMessages totalConversations"],
  "admin.users": [
    nothing,
    [
      "id name email publicId role roles profileComplete missingProfileFields loginMethod provider createdAt lastSignedIn lastLoginAt lastActive pushToken city lat lng",
    ],
  ],
  "admin.updateUserRoles": ["userId roles", nothing],
  "admin.updateUserRole": ["userId role", nothing],
  "admin.deleteUser": ["userId", nothing],
  "admin.createSpecialist": ["name email password", "id"],
  "aiChat.startConversation": [
    "childId childName childAge type language initialMessage parentContext consultationType parentGender images",
    "response conversationId",
  ],
  "aiChat.sendMessage": [
    "conversationId message language childName childAge parentContext consultationType parentGender images",
    "response",
  ],
  "aiChat.saveConversationToDb": [
    {
      "conversationId dbId deviceId childId childName childAge consultationType language title": whole,
      messages: [message],
    },
    "dbId",
  ],
  "aiChat.listConversationsFromDb": ["deviceId", ["dbId title childName consultationType createdAt messageCount"]],
  "aiChat.getConversationFromDb": [
    "dbId deviceId",
    { "childId childName consultationType": whole, messages: [message] },
  ],
  "aiChat.deleteConversationFromDb": ["dbId deviceId", nothing],
  "auth.me": [nothing, "id openId name email loginMethod lastSignedIn"],
  "childAccount.login": ["accessCode", { success: whole, account: "id ageGroup gender" }],
  "childAccount.list": [nothing, [account]],
  "childAccount.create": ["childProfileId ageGroup gender language", nothing],
  "childAccount.getAccount": ["childAccountId", account],
  "childAccount.getActivityLog": ["childAccountId limit", ["activityType createdAt"]],
  "childAccount.getAchievements": ["childAccountId", [nothing]],
  "childAccount.getChallenges": ["childAccountId", ["status"]],
  "childActivity.syncDailySummary": [
    "childAccountId date appUsageMinutes dhikrCompleted tasksCompleted aiQuestionsAsked screensVisited totalScreenTime",
    nothing,
  ],
  "childAiChat.createConversation": ["childAccountId", "id"],
  "childAiChat.sendMessage": ["childAccountId message conversationId childAge childGender", "response"],
  "childAiChat.listConversations": [
    "childAccountId limit",
    ["id title parentReviewed messageCount createdAt updatedAt"],
  ],
  "childAppUsage.bulkLog": [
    { "childAccountId date": whole, apps: ["packageName appName usageSeconds category openCount"] },
    nothing,
  ],
  "childAppUsage.getDaily": ["childAccountId date", ["packageName appName usageSeconds category"]],
  "childSummary.getWeekly": ["childAccountId startDate endDate", [daySummary]],
  "childSummary.getDaily": ["childAccountId date", daySummary],
  "customTasks.list": ["childAccountId", ["id title description category priority dueDate status childNote"]],
  "customTasks.create": ["childAccountId title category priority", nothing],
  "customTasks.complete": ["taskId", nothing],
  "familyChat.getMessages": ["childAccountId limit", ["id senderType content createdAt"]],
  "familyChat.send": ["childAccountId senderType content", nothing],
  "familyChat.markRead": ["childAccountId readerType", nothing],
  "sharedUpdates.list": ["childId limit", ["id updateType content createdAt isRead"]],
  "sharedUpdates.create": ["childId updateType content", nothing],
  "sharedUpdates.markRead": ["updateId", nothing],
  "children.deleteByNameBirth": ["name birthDate", nothing],
  "familyActivities.reminders": ["familyId", ["title reminderType scheduledAt"]],
  "familyActivities.activities": ["familyId", ["id title description activityType"]],
  "familyActivities.createReminder": ["familyId title reminderType", nothing],
  "familyActivities.proposeActivity": ["familyId title description activityType", nothing],
  "familyActivities.vote": ["activityId vote", nothing],
  "neighborhood.join": ["inviteCode", "success"],
  "neighborhood.create": ["name description", "inviteCode"],
  "peerGroups.create": ["name ageRange gender parentApproval", "inviteCode"],
  "content.getBySection": [
    "appSection language contentType limit",
    [{ "id contentType title summary": whole, category }],
  ],
  "content.getCmsItem": [
    "id",
    {
      "id contentType mediaUrl": whole,
      category,
      translations: ["language title summary body"],
      files: ["id fileType fileUrl fileName language"],
    },
  ],
  "content.list": ["limit", [contentItem]],
  "content.get": ["id", contentItem],
  "content.create": [contentItem, nothing],
  "content.update": [contentItem, nothing],
  "content.delete": ["id", nothing],
  "cycle.getMine": [nothing, cycleData],
  "cycle.getPartner": ["partnerId", cycleData],
  "cycle.upsertDay": ["date flow color ghusl ifAbsent", nothing],
  "cycle.deleteDay": ["date", nothing],
  "cycle.saveSettings": [
    "enabled habitLength cycleLength gestationDays pregnantSince birthDate miscarriageDate contraception ghuslReminder",
    nothing,
  ],
  "cycle.disable": [nothing, nothing],
  "dailyDeeds.getToday": ["lang date", { date: whole, deeds: ["id label done"] }],
  "dailyDeeds.toggle": ["deedId done", nothing],
  "dailyDiagnostic.getToday": [
    "lang date",
    {
      "date source": whole,
      questions: [{ "category text": whole, options: ["label tone kind"] }],
      answers: ["category label tone"],
    },
  ],
  "dailyDiagnostic.submitAnswers": [{ date: whole, answers: ["category label tone"] }, nothing],
  "family.list": [nothing, [{ id: whole, membership: "role userId" }]],
  "family.members": [
    "familyId",
    [{ "id userId role stubAccount": whole, permissions: "canEditChildren canManageGoals" }],
  ],
  "family.updatePermissions": ["memberId canEditChildren canManageGoals", nothing],
  "family.invitePartner": ["email name relationship", nothing],
  "links.getPartnerProfile": [
    "partnerId",
    {
      "access name gender needsMyGender needsGender needsPartnerGender requestPending canRequest declined incomingRequestPending grantedToPartner":
        whole,
      parentProfile:
        "prayer fajr hijab knowledgeSource familyScience quranReading adhkar educationLevel workStatus healthStatus stressLevel partnerRelationQuality parentingStyle mainConcern goals",
      children: ["id name birthDate"],
      issues: ["id description title childName"],
      dailyTipCompletions: ["date"],
    },
  ],
  "links.requestPartnerProfileAccess": [nothing, nothing],
  "links.grantPartnerProfileAccess": ["partnerId", nothing],
  "links.revokePartnerProfileAccess": ["partnerId", nothing],
  "links.getPartnerDailyDiagnostic": [
    "partnerId",
    { access: whole, rows: [{ date: whole, answers: ["category tone label"], questions: ["category text"] }] },
  ],
  "links.coWivesVisibility": [nothing, "visible"],
  "links.setCoWivesVisible": ["visible", nothing],
  "links.coWivesCanChat": [nothing, "canChat"],
  "links.setCoWivesCanChat": ["canChat", nothing],
  "links.coWives": [nothing, ["id name canChat"]],
  "links.directMessages": ["otherParentId", ["id senderId type content createdAt isRead"]],
  "links.sendDirectMessage": ["recipientId content childId", nothing],
  "links.shareWeeklyProgress": ["childName weekNumber completedGoals totalGoals progressPercent summary", nothing],
  "links.linkChildByPublicId": ["childPublicId relationship", "childName"],
  "links.myLinkedChildren": [nothing, ["id name birthDate publicId"]],
  "links.childParents": ["childId", [{ "id name publicId": whole, link: "confirmed relationship" }]],
  "links.setMyGender": ["gender", nothing],
  "links.getMyId": [nothing, "publicId"],
  "links.generateMyId": ["birthDate", nothing],
  "links.lookupUser": ["publicId", "name role publicId"],
  "links.linkPartnerByPublicId": ["partnerPublicId relationship", "partnerName"],
  "links.incomingLinkRequests": [nothing, ["senderId senderName partnershipId"]],
  "links.confirmLink": ["senderId", "partnershipBlocked"],
  "links.removeLink": ["senderId", nothing],
  "links.listPartners": [nothing, ["id partnershipId name gender confirmed"]],
  "links.dissolvePartner": ["partnershipId", nothing],
  "links.coParents": [
    nothing,
    [{ "id name relationship wasDivorced gender role": whole, sharedChildren: ["id name"] }],
  ],
  "links.syncWithPartner": [
    "partnerId",
    { "success message": whole, merged: "children environments issues actionPlans" },
  ],
  "messages.totalUnread": [nothing, whole],
  "messages.markDirectRead": ["senderId", nothing],
  "mosques.nearby": [
    "lat lon limit radius_m city",
    ["name name_ar name_en street housenumber city country address lat lon distance_m phone website opening_hours"],
  ],
  "newsletter.list": [nothing, [letter]],
  "newsletter.get": ["id", letter],
  "newsletter.create": [letter, nothing],
  "newsletter.update": [letter, nothing],
  "profile.updateLanguage": ["language", nothing],
  "profile.deleteAccount": [nothing, nothing],
  "profile.save": [{ profileData }, "gender"],
  "profile.notifyTreatmentPlanUpdate": ["childName childBirthDate issueTitle isUpdate", nothing],
  "profile.get": [nothing, profileData],
  "specialist.heartbeat": [nothing, nothing],
  "specialist.getProfile": [
    nothing,
    "displayName bio expertise languages country city phone isAvailable maxFamilies rating",
  ],
  "specialist.updateProfile": ["isAvailable", nothing],
  "specialist.familyAnalysis": [
    nothing,
    [
      {
        family: "name",
        parents: ["id name role lastActive"],
        children: ["name birthDate gender"],
        observations: ["childName observation content notes createdAt"],
      },
    ],
  ],
  "specialist.stats": [
    nothing,
    "totalFamilies totalChildren activePlans completedPlans pendingAssignments unreadMessages totalNotes",
  ],
  "specialist.families": [nothing, [assignment]],
  "specialist.pendingAssignments": [nothing, [assignment]],
  "specialist.acceptAssignment": ["assignmentId", nothing],
  "specialist.children": [nothing, ["id familyId name birthDate gender"]],
  "specialist.plans": [nothing, [plan]],
  "specialist.familyPlans": ["familyId", [plan]],
  "specialist.createPlan": [
    {
      "familyId childId title issueDescription planContent priority category startDate targetEndDate": whole,
      goals: ["text completed"],
    },
    plan,
  ],
  "specialist.getPlan": ["planId", plan],
  "specialist.updatePlan": [{ "planId status": whole, goals: ["text completed"] }, nothing],
  "specialist.planNotes": [
    "treatmentPlanId includePrivate",
    ["id treatmentPlanId type content visibleToParents pinned createdAt"],
  ],
  "specialist.addNote": ["treatmentPlanId type content visibleToParents", nothing],
  "specialist.getMessages": [
    "specialistId",
    ["id senderId content createdAt otherUserId otherUserName lastMessage unreadCount senderName"],
  ],
  "specialist.sendMessage": ["specialistId content", nothing],
  "specialist.findNearest": [
    "lat lon city country",
    { matchType: whole, specialists: [listing], fallbackPhones: ["name city country phone"] },
  ],
  "specialist.browse": [nothing, [listing]],
  "specialist.validateInvitationCode": ["code", "valid"],
  "specialist.registerWithCode": ["code displayName bio expertise languages country city phone", nothing],
  "specialist.registerPushToken": ["token", nothing],
  "specialist.updateMyLocation": ["lat lng city", nothing],
  "translate.translateTexts": ["texts targetLang context category", "translations"],
  "weeklyData.getYear": ["year lang", whole],
  "weeklyData.getWeek": ["year week lang", whole],
};

function shapeOf(members: Members): Shape {
  if (members === whole) return whole;
  if (Array.isArray(members)) return members.map(shapeOf);
  const shape: Shape = {};
  for (const [names, each] of Object.entries(typeof members === "string" ? { [members]: whole } : members)) {
    for (const name of names.split(" ").filter(Boolean)) shape[name] = shapeOf(each);
  }
  return shape;
}

/** What the app and its service have always told each other: for each procedure the members of a request and of its answer. */
export const EXCHANGED: Record<string, [asked: Shape, answered: Shape] | undefined> = Object.fromEntries(
  Object.entries(MEMBERS).map(([procedure, [asked, answered]]) => [procedure, [shapeOf(asked), shapeOf(answered)]]),
);
