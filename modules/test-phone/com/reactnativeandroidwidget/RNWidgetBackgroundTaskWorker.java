package com.reactnativeandroidwidget;

import androidx.work.ListenableWorker;

public class RNWidgetBackgroundTaskWorker extends ListenableWorker {}
